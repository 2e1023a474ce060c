/*
 * Adds experience to a hero and announces the levels gained. The command hands the amount to
 * AddCharacterExpLogic, which supplies the loop in AbsAddExpLogic with the hero's level and the
 * tables of HeroConfig.
 */
namespace Vitrail.Player;

/// <summary>A hero gains experience.</summary>
public sealed class AddCharacterExpSignal : Signal<int, MainCharacterData>;

/// <summary>The caller must request a save.</summary>
public sealed class AddCharacterExpCmd : Command
{
    [Inject]
    private int Experience { get; set; }

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    [Inject]
    private CharacterLevelUpSignal CharacterLevelUpSignal { get; set; }

    public override void Execute()
    {
        // The fraction of the level is progress, so whole parts are compared: 4.9 to 6.2 sends one
        // signal with 4 and 6, while 4.2 to 4.9 sends none.
        var before = Numbers.ToInt(Hero.level);
        new AddCharacterExpLogic(Hero, ConfigManager).AddExp(Experience);
        var after = Numbers.ToInt(Hero.level);
        if (before < after)
            CharacterLevelUpSignal.Dispatch(new(Hero, before, after));
    }
}

internal sealed class AddCharacterExpLogic(MainCharacterData hero, ConfigManager configManager) : AbsAddExpLogic
{
    private readonly HeroConfig heroConfig = configManager.GetConfig<HeroConfig>();

    protected override float RealLevel => hero.level;

    /// <summary>
    /// This must change hero.level at once, since the loop reads RealLevel again after each share.
    /// </summary>
    protected override void AddLevel(float share) => hero.AddLevel(share);

    protected override int FindMaxLevel(out bool found) => heroConfig.FindMaxLevel(hero.CharacterId(), out found);

    protected override int FindExpRequire(int level, out bool found) => heroConfig.FindExpRequired(hero.CharacterId(), level, out found);
}
