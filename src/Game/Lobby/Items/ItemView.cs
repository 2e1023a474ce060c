namespace Vitrail.Lobby;

/// <summary>A thing that can be owned or won: its icon in the frame of its rarity, and how many there are.</summary>
public sealed class ItemView : View
{
    /// <summary>How much of the frame an icon fills.</summary>
    private const float IconShare = 0.74f;

    [Child]
    public Label lb_quantity;

    [Child]
    public Sprite sp_icon;

    [Child]
    public Sprite sp_border;

    [Child]
    public Sprite sp_bg;

    [Child]
    public Sprite sp_fragment;

    /// <param name="changeBgRarity">Gives the background the colour of the rarity too.</param>
    public void Show(AbsRewardLogic reward, CharacterId characterId, ConfigManager configManager, bool changeBgRarity = true)
    {
        Owner.Active = true;
        sp_icon.Show(reward.AtlasName(), reward.IconName(characterId, configManager));
        var size = Numbers.Round(sp_bg.Width * IconShare);
        sp_icon.UseNaturalSize();
        sp_icon.FitInto(size, size);
        sp_icon.Transform.LocalScale = Vector3.One * reward.IconScale();
        if (changeBgRarity)
            EquipmentUtils.ShowBgRarity(sp_bg, reward.Rarity());
        EquipmentUtils.ShowBorderRarity(sp_border, reward.Rarity());
        RewardUtils.ShowFragmentIcon(sp_fragment, RewardUtils.GetFragmentIcon(reward));
        ShowQuantity(reward, reward.Quantity());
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
            share => ShowQuantity(reward, Numbers.Round(share * (double)reward.Quantity()))
        );
        (count.Delay, count.Easing) = (delay, Easing.EaseOutCubic);
    }

    public void Hide() => Owner.Active = false;

    private void ShowQuantity(AbsRewardLogic reward, int quantity) =>
        lb_quantity.Text = reward.ShowQuantity() ? quantity.ToNumberQuantityFormat() : "";
}
