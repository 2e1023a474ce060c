namespace Vitrail.Lobby;

/// <summary>One kind of notice in a screen's queue of popups.</summary>
public abstract class AbsPopupNotify
{
    /// <summary>The screens on which it applies.</summary>
    public abstract UIContext[] SceneActive { get; }

    public abstract bool IsNotify(GameContext context, UIContext screen);

    /// <param name="onContinue">To be called when the notice's popup closes.</param>
    /// <param name="onBreak">Stops the queue.</param>
    public abstract void Process(GameContext context, Action onContinue, Action onBreak);

    /// <summary>Records that the notice was shown.</summary>
    public virtual void OnShow(GameContext context) { }
}
