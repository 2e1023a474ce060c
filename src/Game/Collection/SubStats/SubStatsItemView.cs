/*
 * Displays one sub-stat slot in one of four states: locked, open but never ascended, faded, or
 * grown with its value. Show starts from the locked look and overwrites the parts that differ, so
 * nothing of the previous slot remains. Highlight and StopHighlight drive the glow and the colour
 * of the value on top of that.
 */
namespace Vitrail.Collection;

/// <summary>One sub-stat of a piece: what it is, what it adds and how far it has come.</summary>
public sealed class SubStatsItemView : View
{
    private const float HighlightSeconds = 1;

    /// <summary>Brightness of a bonus row that has no effect yet.</summary>
    private const float Dim = 0.78f;

    [Child]
    private readonly Label lb_desc;

    [Child]
    private readonly Label lb_stat;

    [Child]
    private readonly Label lb_level;

    [Child]
    private readonly Sprite sp_dot;

    [Child]
    private readonly SceneObject fx;

    [Inject]
    private ConfigManager ConfigManager { get; set; }

    /// <summary>Shows the rarity at which the bonus unlocks.</summary>
    public void ShowLocked(Rarity rarity)
    {
        var color = rarity.ToHudTextType().HudTextInfo()?.color ?? Color.White;
        lb_stat.Text = "";
        lb_desc.Text = string.Format(
            LocalizationText.UNLOCK_AT_FORMAT,
            $"[{color}]{LocalizationText.GetString($"{rarity}".ToUpperInvariant())}[-]"
        );
        sp_dot.Accent = color;
    }

    public void Show(SubStatsData slot, EquipmentCollectData piece)
    {
        ShowLocked(slot.rarity);
        // A slot without a valid stat has no maximum of its own, so the one for Atk at the piece's
        // rarity is shown.
        var max = slot.IsValid
            ? SubStatsUtils.GetMaximumEnhanceLevel(piece, slot, ConfigManager)
            : SubStatsUtils.GetMaximumEnhanceLevel(StatType.Atk, piece.equipmentConfigId.rarity, ConfigManager);
        // An enhance level below zero reads as 0, as in "0/5" for a maximum of 5.
        lb_level.Text = $"{Math.Max(0, slot.enhance)}/{max}";
        if (slot.enhance == 0)
            lb_desc.Text = LocalizationText.STAT_UNKNOW;
        // A drawn stat whose maximum is 0 at this rarity can't take effect. This text replaces the
        // unknown one set above.
        var isFaded = slot.IsValid && max == 0;
        if (isFaded)
            (lb_desc.Text, lb_level.Text) = (LocalizationText.GetString("STAT_FADED"), "");
        else if (slot.enhance > 0)
            ShowValue(slot);
        foreach (var widget in new Widget[] { lb_desc, lb_stat, lb_level, sp_dot })
            widget.Color = Shade(slot.enhance > 0 && !isFaded ? 1 : Dim);
    }

    /// <summary>Lights up for a moment.</summary>
    public void Highlight()
    {
        // Switched off and on again because the glow's tween plays on activation; a second rise
        // would not restart it otherwise.
        fx.Active = false;
        fx.Active = true;
        TweenValue.Begin(lb_stat.Owner, HighlightSeconds, 0, 1, share => lb_stat.Color = Color.Lerp(Look.Growth, Look.Cream, share));
    }

    public void StopHighlight()
    {
        fx.Active = false;
        lb_stat.Get<TweenValue>()?.Stop();
        lb_stat.Color = Look.Cream;
    }

    private static Color Shade(float brightness) => new(Look.Cream.R * brightness, Look.Cream.G * brightness, Look.Cream.B * brightness, 1);

    private void ShowValue(SubStatsData slot)
    {
        // With a base of 5 and a step of 3, level 2 gives 5 + 3 * 1 = 8, shown as "+ 8", or "+ 8%"
        // for a percentage.
        var value = SubStatsUtils.GetSubStatValue(slot, ConfigManager, out var isPercent);
        lb_stat.Text = $"+ {value.ToReadable("0.##")}{(isPercent ? "%" : "")}";
        lb_desc.Text = LocalizationText.GetString($"STAT_{slot.statType}");
    }
}
