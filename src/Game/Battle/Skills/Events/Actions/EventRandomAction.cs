namespace Vitrail.Battle;

/// <summary>Calls one of some event ids.</summary>
public class EventRandomAction() : BaseAction(ActionType.EventRandom)
{
    public List<int> eventList = [];
}
