namespace Vitrail.Modes;

/// <summary>Enters a tower room at once, with a progress record that counts the try.</summary>
public sealed class EnterBloodTowerLogic : EnterDungeonLogic
{
    public EnterBloodTowerLogic(DungeonId id, MainCharacterData hero, EnterDungeonFrom from)
        : base(id, hero, from, shouldEnterImmediately: false)
    {
        hero.newBloodTowerData.AddNodeProgress(id);
        Enter(id.MapId, id.NodeId, id.Difficulty, hero, from);
    }
}
