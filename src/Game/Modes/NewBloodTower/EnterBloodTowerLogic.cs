namespace Vitrail.Modes;

/// <summary>Enters a tower room, with a progress record that counts the try.</summary>
public sealed class EnterBloodTowerLogic : EnterDungeonLogic
{
    public override void Enter(DungeonId dungeonId, MainCharacterData hero, EnterDungeonFrom from)
    {
        hero.newBloodTowerData.AddNodeProgress(dungeonId);
        base.Enter(dungeonId, hero, from);
    }
}
