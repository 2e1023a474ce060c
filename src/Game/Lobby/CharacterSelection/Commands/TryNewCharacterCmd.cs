/*
 * Starts a trial battle with a hero built on the spot, lent a weapon for the requested style and a
 * pair of pants.
 */
namespace Vitrail.Lobby;

public sealed class TryNewCharacterSignal : Signal<Character, PlayStyle>;

/// <summary>Enters the trial battle with a temporary hero, who is never saved.</summary>
public sealed class TryNewCharacterCmd : Command
{
    [Inject]
    private Character Character { get; set; }

    [Inject]
    private PlayStyle PlayStyle { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    public override void Execute()
    {
        // Unlike in CreateCharacterCmd, the new hero is not added to UserData; it is handed
        // straight to the battle.
        var hero = UserDataUtils.CreateCharacter(Character.ToInt(), 1, ConfigManager);
        TrialEquipment.LendWeapon(hero, TrialEquipment.GetHeroWeapon(Character, PlayStyle));
        TrialEquipment.LendPants(hero);
        // The equipment must be lent before this call, which takes the hero into the dungeon.
        new EnterDungeonLogic().Enter(WorldMapUtils.TRY_DUNGEON_ID, hero, EnterDungeonFrom.CharacterSelectionTry);
    }
}
