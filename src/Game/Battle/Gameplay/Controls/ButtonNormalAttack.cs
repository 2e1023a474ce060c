namespace Vitrail.Battle;

/// <summary>The attack button; it shows the kind of weapon in hand.</summary>
public sealed class ButtonNormalAttack() : ActionButton(EffectType.AttackButtonActive)
{
    private const int IconSize = 70;

    [Child]
    private readonly Sprite sp_icon;

    public static string IconName(int style, int groupId) => $"icon_attack_{WeaponKind(style)}_char{groupId}";

    /// <summary>How icon names call the weapon of a play style.</summary>
    public static string WeaponKind(int style) =>
        style switch
        {
            1 => "curve",
            3 => "great",
            _ => "straight",
        };

    public void UpdateIcon(int style, int groupId) => sp_icon.ShowFitted(AtlasNames.ICON_SKILL, IconName(style, groupId), IconSize);
}
