namespace Vitrail.Battle.ModifierConfigs;

/// <summary>What happens when a thrown body touches the ground.</summary>
public class LandingEvents
{
    public List<JumpAction.Event> events = [];

    public List<JumpAction.Event> ListEnabled() => events.FindAll(each => each.enable);

    public IEnumerable<string> ListAllTemplatePaths() =>
        events.OfType<JumpAction.VfxEvent>().SelectMany(each => each.fx.ListAllTemplatePaths());
}
