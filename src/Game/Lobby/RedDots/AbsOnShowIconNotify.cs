namespace Vitrail.Lobby;

/// <summary>A red dot that doesn't poll: it is tested each time it becomes active, and when its screen says so.</summary>
public abstract class AbsOnShowIconNotify : AbsHeroIconNotify
{
    public virtual void Refresh() => CheckIconNotify();

    protected override void OnActivated() => this.WaitUntilFinshRegister(Refresh);

    protected override void OnFrame() { }
}
