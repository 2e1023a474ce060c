/*
 * Shows one reward of a win in two steps, so that the layout is settled before anything appears.
 * Prepare stores the reward, fills the cell and conceals it with the button off; Show then fades
 * it in, pops the item and counts it up. Prepare must come first, because Show reads the stored
 * reward.
 */
namespace Vitrail.Battle;

/// <summary>One reward of a win; a press explains it.</summary>
public sealed class DungeonRewardView : View
{
    private const int SmallSize = 54;
    private const float GrowSeconds = 0.3f;
    private const float CountSeconds = 0.5f;

    [Child]
    private readonly SceneObject cell;

    [Child]
    private readonly ItemView itemView;

    [Child]
    private readonly Label lb_name;

    private AbsRewardLogic absRewardLogic;

    [Inject]
    private ShowItemTooltipPopupSignal ShowItemTooltipPopupSignal { get; set; }

    [Inject]
    private ShowEquipmentInfoPopupSignal ShowEquipmentInfoPopupSignal { get; set; }

    /// <summary>Fills the view, which stays invisible until <see cref="Show"/>.</summary>
    public void Prepare(AbsRewardLogic reward, MainCharacterData hero, ConfigManager configManager, bool isSmall)
    {
        absRewardLogic = reward;
        itemView.Show(reward, hero.CharacterId(), configManager);
        lb_name.Text = isSmall ? "" : reward.NameText(hero.CharacterId(), configManager);
        lb_name.Color = reward.NameTextType().HudTextInfo()?.color ?? Look.Cream;
        if (isSmall)
            Shrink();
        Owner.Conceal();
        // Concealing only sets the alpha to 0, so the button has to be turned off as well.
        Get<Button>()!.CanBePressed = false;
        // Each call adds a handler, so a view is to be prepared only once.
        Get<Button>()!.Clicked += () =>
            RewardUtils.ShowRewardTooltip(Owner, reward, hero, configManager, ShowItemTooltipPopupSignal, ShowEquipmentInfoPopupSignal);
    }

    public void Show()
    {
        Owner.Reveal();
        Get<Button>()!.CanBePressed = RewardUtils.IsAllowShowTooltip(absRewardLogic);
        itemView.Transform.LocalScale = Vector3.Zero;
        TweenScale.Begin(itemView.Owner, GrowSeconds, Vector3.One).Easing = Easing.EaseOutBack;
        itemView.CountUp(absRewardLogic, CountSeconds);
        EffectType.DungeonWinReward.PlayInPanel(cell, depth: 1);
        SoundManager.instance.PlaySfx(absRewardLogic.Rarity() >= Rarity.Legendary ? Sfx.CardShopRevealRareCard : Sfx.CardShopRevealCard);
    }

    private void Shrink()
    {
        Get<Widget>()!.SetSize(SmallSize, SmallSize);
        // 54 / 72 gives a scale of 0.75; without the cast, integer division would give 0. The cell
        // moves to the middle because no name is shown below it.
        cell.At(0, 0).Scaled((float)SmallSize / DungeonRewardViewTemplate.CellSize);
    }
}
