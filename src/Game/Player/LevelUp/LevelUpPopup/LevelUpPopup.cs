/*
 * Fills the level-up popup from a parameter that carries the levels before and after. Showing it
 * rebuilds the hero's figure, writes the rewards and stats for the whole span of levels, and then
 * starts the light, which locks the close button for a moment. The names of the Child fields match
 * those of the widgets that LevelUpPopupTemplate builds, so the two must be renamed together.
 */
namespace Vitrail.Player;

/// <summary>Shows a hero's level-up: the stat gains and the rewards.</summary>
public sealed class LevelUpPopup : AbsPopup<LevelUpPopupParameter>
{
    private const float CountingSeconds = 0.7f;

    [Child]
    private readonly Label lb_level;

    [Child]
    private readonly SceneObject heroAnchor;

    [Child]
    private readonly LevelUpLight light;

    [Child]
    private readonly Label lb_atkBefore;

    [Child]
    private readonly Label lb_atkAfter;

    [Child]
    private readonly Label lb_defBefore;

    [Child]
    private readonly Label lb_defAfter;

    [Child]
    private readonly Label lb_hpBefore;

    [Child]
    private readonly Label lb_hpAfter;

    [Child]
    private readonly Label lb_soul;

    [Child]
    private readonly Label lb_blood;

    [Child]
    private readonly Button btn_close;

    [Inject]
    private MainCharacterData Hero { get; set; }

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    protected override bool EnableBack => true;

    /// <summary>
    /// Null while there is no parameter, or when the sender gave no callback.
    /// </summary>
    protected override Action? CloseAction => (parameter as LevelUpPopupParameter)?.onClose;

    protected override void OnCreated()
    {
        base.OnCreated();
        BindCloseButton(btn_close);
    }

    protected override void OnShowPopup(LevelUpPopupParameter parameter)
    {
        ShowHero();
        ShowTexts(parameter.LevelBefore, parameter.LevelAfter);
        Focus.Enter(btn_close.Owner);
        // Locks the button for the length of the effect, but for 1.1 seconds at most.
        light.Play(btn_close);
    }

    private void ShowTexts(int before, int after)
    {
        lb_level.Text = $"[b]{LocalizationText.LEVEL.ToUpperInvariant()} {after}";
        var rewards = ConfigManager.GetConfig<CharacterLevelUpRewardConfig>().GetLevelUpRewards(before, after);
        lb_soul.Text = rewards.GetTotalSoul().ToNumberQuantityFormat();
        lb_blood.Text = rewards.GetTotalBlood().ToNumberQuantityFormat();
        // Hero and configs are the same in both calls, so the difference shown comes from the
        // level alone.
        var (old, grown) = (StatUtils.GetFinalStats(Hero, ConfigManager, before), StatUtils.GetFinalStats(Hero, ConfigManager, after));
        Grow(lb_atkBefore, lb_atkAfter, old.Atk, grown.Atk);
        Grow(lb_defBefore, lb_defAfter, old.Def, grown.Def);
        Grow(lb_hpBefore, lb_hpAfter, old.Hp, grown.Hp);
    }

    /// <summary>
    /// Going from 100 to 120, the left label stays at 100 while the right one counts from 100 up to
    /// 120 in 0.7 seconds. Both use the same rounding, so they start out equal.
    /// </summary>
    private static void Grow(Label before, Label after, float old, float grown)
    {
        before.Text = Shown(old);
        TweenValue.Begin(after.Owner, CountingSeconds, old, grown, value => after.Text = Shown(value));

        static string Shown(float value) => Numbers.ToInt(value).ToNumberQuantityFormat();
    }

    /// <summary>With the hero's current equipment.</summary>
    private void ShowHero()
    {
        // Clears the figure of an earlier showing. The children are copied first, because
        // destroying them changes the collection being walked.
        foreach (var old in heroAnchor.Children.ToArray())
            old.DestroyNow();
        // Without a path or a model the anchor stays empty, and the popup still shows its texts
        // and light.
        if (
            Figures.PathOf(Hero.CharacterId().StringValue) is not { } path
            || TemplateUtils.InstantiateTemplate(heroAnchor, path) is not { } model
        )
            return;
        Utils.ReplaceAllVisual(model, Hero, ConfigManager, isShowOff: false, isShowVfx: false);
        model.SetLayerOfAll(Owner.Layer);
        InPanel.Attach(model, depth: LevelUpPopupTemplate.HeroDepth);
        if (model.GetInChildren<ClipPlayer>() is not { } clips)
            return;
        clips.Play("Victory");
        clips.Queue("Idle_Relax");
    }
}

public sealed class LevelUpPopupMediator : Mediator<LevelUpPopup>;
