namespace Vitrail.Battle;

/// <summary>The glow behind a buff, in the colour of its level.</summary>
public sealed class SkillBuffVfx : Component
{
    private const float GlowRadius = 30;

    public Rarity Rarity { get; private set; }

    public void ShowVfx(Rarity rarity)
    {
        Rarity = rarity;
        var glow = Get<Engine.Shape>()!;
        glow.Form = new GlowForm(Look.Rarity((int)rarity), GlowRadius);
        glow.Enabled = rarity is >= Rarity.Common and <= Rarity.Legendary;
    }

    public void DisableAll() => Get<Engine.Shape>()!.Enabled = false;
}
