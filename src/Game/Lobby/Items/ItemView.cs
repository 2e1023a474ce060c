namespace Vitrail.Lobby;

/// <summary>
/// Anything that can be owned, won or paid: its icon in the frame of its rarity, and a quantity. Templates get one from
/// <c>Kit.Item</c>. Presses pass through it until it is given a tooltip.
/// </summary>
public sealed partial class ItemView : View
{
    /// <summary>The largest icon that stays inside the border. Icon sizes are those of a frame of <see cref="Look.CellSize"/>.</summary>
    private const int FullIconSize = 68;

    private const float TakenAlpha = 0.3f;

    [Child]
    public Label lb_quantity;

    [Child]
    public Label? lb_nameReward;

    [Child]
    public Label? lb_quantity_bottom;

    [Child]
    public Sprite sp_icon;

    [Child]
    public Sprite sp_border;

    [Child]
    public Sprite sp_bg;

    [Child]
    public Sprite sp_fragment;

    [Child]
    private readonly SceneObject wg_select;

    [Child]
    private readonly SceneObject sp_select;

    [Child]
    private readonly SceneObject wg_equipped;

    [Inject]
    private ShowItemTooltipPopupSignal ShowItemTooltipPopupSignal { get; set; }

    [Inject]
    private ShowEquipmentInfoPopupSignal ShowEquipmentInfoPopupSignal { get; set; }

    private PressArea Area => Get<PressArea>()!;

    /// <summary>The usual call: shows a reward, and explains it when it is clicked.</summary>
    public void ShowWithTooltip(AbsRewardLogic reward, MainCharacterData hero, ConfigManager configManager)
    {
        Show(reward, hero.CharacterId(), configManager);
        UpdateClickInfo(reward, hero, configManager);
    }

    /// <param name="changeBgRarity">Gives the background the colour of the rarity too.</param>
    /// <param name="isShowRange">Shows min and max in place of the quantity.</param>
    public void Show(
        AbsRewardLogic reward,
        CharacterId characterId,
        ConfigManager configManager,
        bool changeBgRarity = true,
        bool hideQuantity = false,
        bool isShowRange = false,
        int min = 0,
        int max = 0
    )
    {
        Owner.Active = true;
        var quantity = isShowRange ? $"{min.ToNumberQuantityFormat()}~{max.ToNumberQuantityFormat()}" : QuantityOf(reward);
        SetQuantity(reward.ShowQuantity() && !hideQuantity ? quantity : "");
        SetIcon(reward, characterId, configManager, IconSizeOf(reward));
        SetFrame(reward.Rarity(), changeBgRarity);
        sp_border.Owner.Active = reward is not PackRewardLogic;
        SetFragment(RewardUtils.GetFragmentIcon(reward));
    }

    /// <summary>An icon that is no reward.</summary>
    public void Show(string iconName, string atlasName, Rarity rarity, ResizeInfo? resizeInfo = null)
    {
        Owner.Active = true;
        SetQuantity("");
        SetIcon(atlasName, iconName);
        SetFrame(rarity);
        SetFragment(FragmentType.None);
        if (resizeInfo != null)
            sp_icon.Resize(resizeInfo.AspectRatioSource, resizeInfo.Value);
    }

    /// <summary>Leaves the frame as it is.</summary>
    public void Show(ShowAchievementUnlockParameter notice)
    {
        Owner.Active = true;
        SetQuantity(notice.lbQuantity);
        SetIcon(notice.atlasName, notice.iconName);
        SetFragment(notice.FragmentType);
    }

    /// <summary>Looks like another icon, without its quantity.</summary>
    public void CopyInfo(ItemSprites other)
    {
        SetQuantity("");
        Copy(other.sp_icon, sp_icon);
        FitIcon(FullIconSize, 1);
        Copy(other.sp_border, sp_border);
        Copy(other.sp_bg, sp_bg);
        Copy(other.sp_fragment, sp_fragment);
        sp_fragment.Owner.Active = other.sp_fragment?.Owner.Active ?? false;
    }

    /// <summary>A companion shows its card. Leaves the border as it is.</summary>
    public void ShowItemBigDailyLogin(AbsRewardLogic reward, CharacterId characterId, ConfigManager configManager, bool changeBgRarity)
    {
        Owner.Active = true;
        SetQuantity(QuantityOf(reward));
        var icon = reward is PetRewardLogic pet ? pet.IconNameShopCard() : reward.IconName(characterId, configManager);
        SetIcon(reward.AtlasName(), icon, scale: reward.IconScale());
        if (changeBgRarity)
            EquipmentUtils.ShowBgRarity(sp_bg, reward.Rarity());
    }

    /// <summary>The name follows the quantity. Leaves the frame as it is.</summary>
    public void ShowOnlyIconBloodTower(AbsRewardLogic reward, CharacterId characterId, ConfigManager configManager)
    {
        Owner.Active = true;
        SetQuantity($"{QuantityOf(reward)} {reward.NameText(characterId, configManager)}");
        SetIcon(reward, characterId, configManager, CompactIconSizeOf(reward));
    }

    public void ShowInEndSeason(AbsRewardLogic reward, CharacterId characterId, ConfigManager configManager)
    {
        Show(reward, characterId, configManager);
        FitIcon(CompactIconSizeOf(reward), reward.IconScale());
        lb_nameReward?.Text = reward.NameText(characterId, configManager);
    }

    /// <summary>A price: the quantity of a currency is green if the hero has enough, otherwise red.</summary>
    public void ShowWithQuantity(AbsRewardLogic reward, MainCharacterData hero, ConfigManager configManager)
    {
        Show(reward, hero.CharacterId(), configManager);
        if (!IsCurrency(reward))
            return;
        lb_quantity.Color = ColorOfPrice(reward.Owned(hero) ?? 0, reward.Quantity());
        FitIcon(FullIconSize, reward.IconScale());
    }

    /// <summary>As <see cref="ShowWithQuantity"/>, in the label below the frame.</summary>
    public void ShowWithQuantityInBottom(AbsRewardLogic reward, MainCharacterData hero, ConfigManager configManager)
    {
        Show(reward, hero.CharacterId(), configManager);
        lb_quantity_bottom?.Text = IsCurrency(reward) ? QuantityOf(reward) : "";
        lb_quantity_bottom?.Color = ColorOfPrice(reward.Owned(hero) ?? 0, reward.Quantity());
    }

    public void ShowEmptyPotion(PotionType type)
    {
        SetQuantity("");
        SetIcon(AtlasNames.ATLAS_ELEMENT, type == PotionType.Resurrect ? "resurrect_blood_gray" : "healing_small_gray");
        SetFrame(Rarity.Common);
        SetFragment(FragmentType.None);
        sp_border.Owner.Active = false;
    }

    /// <summary>Lets the number run up to the whole amount.</summary>
    /// <param name="delay">Seconds before it begins.</param>
    public void CountUp(AbsRewardLogic reward, float seconds, float delay = 0)
    {
        var count = TweenValue.Begin(
            lb_quantity.Owner,
            seconds,
            0,
            1,
            share => SetQuantity(reward.ShowQuantity() ? Numbers.Round(share * (double)reward.Quantity()).ToNumberQuantityFormat() : "")
        );
        (count.Delay, count.Easing) = (delay, Easing.EaseOutCubic);
    }

    public void Hide() => Owner.Active = false;

    public void ShowWidgetSelect(bool isSelected) => wg_select.Active = sp_select.Active = isSelected;

    /// <summary>Marks a reward that was received: the tick without the glow, on a faded icon.</summary>
    public void ShowTaken(bool isTaken)
    {
        (wg_select.Active, sp_select.Active) = (false, isTaken);
        sp_icon.Alpha = lb_quantity.Alpha = isTaken ? TakenAlpha : 1;
    }

    public void ShowWidgetEquip(bool isEquipped) => wg_equipped.Active = isEquipped;

    /// <summary>Marks it as one that can be selected: the glow without the tick.</summary>
    public void SetUnselect() => (wg_select.Active, sp_select.Active) = (true, false);

    public void DisableTextQuantity() => lb_quantity.Owner.Active = false;

    public void EnableCollider() => Area.Enabled = true;

    public void DisableCollider() => Area.Enabled = false;

    /// <summary>Replaces the click handler. A reward that has no tooltip takes no clicks.</summary>
    public void UpdateClickInfo(AbsRewardLogic reward, MainCharacterData hero, ConfigManager configManager)
    {
        Area.Enabled = RewardUtils.IsAllowShowTooltip(reward);
        Area.Clicked.Set(() =>
            RewardUtils.ShowRewardTooltip(Owner, reward, hero, configManager, ShowItemTooltipPopupSignal, ShowEquipmentInfoPopupSignal)
        );
    }

    private static int IconSizeOf(AbsRewardLogic reward) =>
        reward switch
        {
            ExpRewardLogic => 45,
            RecurringTokenEventRewardLogic or RecurringSpinTicketRewardLogic => 67,
            PotionRewardLogic => 63,
            ArenaTagRewardLogic or BloodTowerKeyRewardLogic or RecurringChallengePointRewardLogic => FullIconSize,
            CountedRewardLogic or EquipmentEssenceRewardLogic or EquipmentCatalystRewardLogic => 58,
            RandomEssenceRewardLogic or RandomCatalystRewardLogic => 58,
            _ => FullIconSize,
        };

    private static int CompactIconSizeOf(AbsRewardLogic reward) =>
        reward switch
        {
            BloodRewardLogic or BloodBonusAdsRewardLogic => 40,
            SoulRewardLogic or ExpRewardLogic => 45,
            BossEntryKeyRewardLogic => 60,
            _ => FullIconSize,
        };

    private static string QuantityOf(AbsRewardLogic reward) => reward.ShowQuantity() ? reward.Quantity().ToNumberQuantityFormat() : "";

    private static bool IsCurrency(AbsRewardLogic reward) => reward.GetRewardType() is RewardType.Soul or RewardType.Blood;

    private static Color ColorOfPrice(long owned, int price) => owned >= price ? Look.Growth : Look.Shortage;

    private static void Copy(Sprite? from, Sprite to)
    {
        if (from != null)
            (to.Atlas, to.SpriteName, to.Accent) = (from.Atlas, from.SpriteName, from.Accent);
    }

    private void SetQuantity(string text) => (lb_quantity.Text, lb_quantity.Color) = (text, Look.Cream);

    private void SetFragment(FragmentType type) => RewardUtils.ShowFragmentIcon(sp_fragment, type);

    private void SetFrame(Rarity rarity, bool changeBackground = true)
    {
        if (changeBackground)
            EquipmentUtils.ShowBgRarity(sp_bg, rarity);
        EquipmentUtils.ShowBorderRarity(sp_border, rarity);
        sp_border.Owner.Active = true;
    }

    private void SetIcon(AbsRewardLogic reward, CharacterId characterId, ConfigManager configManager, int size) =>
        SetIcon(reward.AtlasName(), reward.IconName(characterId, configManager), size, reward.IconScale());

    private void SetIcon(string atlas, string name, int size = FullIconSize, float scale = 1)
    {
        sp_icon.Show(atlas, name);
        sp_icon.Accent = null;
        FitIcon(size, scale);
    }

    private void FitIcon(int size, float scale)
    {
        var room = size * sp_bg.Width / Look.CellSize;
        sp_icon.Aspect = Engine.Aspect.Free;
        sp_icon.FitInto(room, room);
        sp_icon.Transform.LocalScale = Vector3.One * scale;
    }
}
