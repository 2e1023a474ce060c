namespace Vitrail.Battle;

/// <summary>The sounds of hits and immunity. A later event replaces an earlier one of the same name.</summary>
public sealed class SfxConfig
{
    public List<CombatEvent> events = [];

    public static void RegisterTypes() => TypeNames.RegisterWithNested("Combat.Sfx", typeof(BeHitCombatEvent), typeof(ImmuneCombatEvent));
}
