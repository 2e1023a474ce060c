namespace Vitrail.Progress;

/// <summary>A part of the pass screens that reads the hero's pass.</summary>
public abstract class AbsBattlePassView : View
{
    [Inject]
    protected MainCharacterData Hero { get; private set; }

    [Inject]
    protected ConfigManager ConfigManager { get; private set; }

    protected BattlePassData Pass => Hero.battlePass;
    protected BattlePassConfig Table => ConfigManager.GetConfig<BattlePassConfig>();
    protected int CurrentLevel => Table.FindLevel(Pass.Exp);
}
