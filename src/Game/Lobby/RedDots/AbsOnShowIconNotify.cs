namespace Vitrail.Lobby;

/// <summary>A red dot that doesn't poll: it is tested each time it becomes active.</summary>
public abstract class AbsOnShowIconNotify : AbsHeroIconNotify
{
    protected override void OnActivated() => this.WaitUntilFinshRegister(Refresh);

    protected override void OnFrame() { }

    protected virtual void Refresh() => CheckIconNotify();
}
