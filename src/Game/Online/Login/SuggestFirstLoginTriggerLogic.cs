namespace Vitrail.Online;

/// <summary>Decides when the player is offered to link an account.</summary>
public sealed class SuggestFirstLoginTriggerLogic
{
    public void Start(UserData userData) => throw NotBuilt.Yet();
}
