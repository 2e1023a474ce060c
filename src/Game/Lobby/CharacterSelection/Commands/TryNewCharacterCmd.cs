namespace Vitrail.Lobby;

public sealed class TryNewCharacterSignal : Signal<Character, PlayStyle>;

/// <summary>Enters the trial battle with a temporary hero, who is never saved.</summary>
public sealed class TryNewCharacterCmd : Command
{
    private const int PantsVisualId = 402;

    /// <summary>Visual ids by play style; they have that style for every hero.</summary>
    private static readonly int[] Weapons = [104, 105, 106];

    [Inject]
    private Character Character { get; set; }

    [Inject]
    private PlayStyle PlayStyle { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        var hero = UserDataUtils.CreateCharacter(Character.ToInt(), 1, ConfigManager);
        Lend(hero, EquipmentType.Weapon, Weapons[(int)PlayStyle]);
        Lend(hero, EquipmentType.Pant, PantsVisualId);
        _ = new EnterDungeonLogic(WorldMapUtils.TRY_DUNGEON_ID, hero, EnterDungeonFrom.CharacterSelectionTry, shouldEnterImmediately: true);
    }

    private static void Lend(MainCharacterData hero, EquipmentType type, int visualId) =>
        hero.pvePresetData.EquipEquipment(hero.inventoryData.AddEquipment(new(type, Rarity.Legendary, visualId)));
}
