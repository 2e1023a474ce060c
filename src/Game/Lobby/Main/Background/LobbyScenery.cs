namespace Vitrail.Lobby;

/// <summary>Puts a place beside its camera, which it scales with the interface and sways so that the layers drift.</summary>
public sealed class LobbyScenery(string placePath) : Component
{
    private const float HalfView = 2,
        Sway = 0.07f,
        SwaySeconds = 20;

    private Camera2D eye = null!;

    protected override void OnCreated()
    {
        eye = Get<Camera2D>()!;
        TemplateUtils.InstantiateTemplate(Owner.Parent!, placePath);
        OnFrame();
    }

    protected override void OnFrame()
    {
        eye.Size = HalfView * Interface.Height / Interface.MinHeight;
        eye.Offset = new(Sway * MathF.Sin((float)(Clock.RealTime * Math.Tau / SwaySeconds)), 0);
    }
}
