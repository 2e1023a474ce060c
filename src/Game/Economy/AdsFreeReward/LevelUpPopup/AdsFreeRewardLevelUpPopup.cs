namespace Vitrail.Economy;

/// <summary>Compares the board's chances before and after a new level.</summary>
public sealed class AdsFreeRewardLevelUpPopup : AbsPopup<ShowAdsFreeRewardLevelUpPopupParameter>
{
    /// <summary>So long a press meant for the reward before it can't close the popup.</summary>
    private const float MaxLockedSeconds = 1.1f;

    [Child]
    private readonly Label lbl_level;

    [Child]
    private readonly List<TierRateView> table;

    [Child]
    private readonly SceneObject fx_bg;

    [Child]
    private readonly Button btn_click;

    private SceneObject? effect;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    protected override Action? CloseAction => (parameter as ShowAdsFreeRewardLevelUpPopupParameter)?.AddRewardAction;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_click);
        effect = EffectType.HeroLevelUp.Instantiate(fx_bg, 0, updateRenderqueue: false);
        if (effect != null)
            InPanel.Attach(effect, depth: AdsFreeRewardLevelUpPopupTemplate.LightDepth);
    }

    protected override void OnShowPopup(ShowAdsFreeRewardLevelUpPopupParameter parameter)
    {
        var (config, level) = (ConfigManager.GetConfig<IAAConfig>(), Hero.iaaData.currentLevelPool);
        lbl_level.Text = $"[b]{LocalizationText.LEVEL.ToUpperInvariant()} {level}";
        TierRateView.ShowTable(table, config.GetRewardPool(level - 1), config.GetRewardPool(level));
        effect.PlayFx();
        Focus.Enter(btn_click.Owner);
        Tasks.Run(CheckEffectDone(), owner: this);
    }

    private IEnumerator<Wait> CheckEffectDone()
    {
        btn_click.CanBePressed = false;
        yield return Wait.RealSeconds(MathF.Min(MaxLockedSeconds, effect.GetFxDuration()));
        btn_click.CanBePressed = true;
    }
}
