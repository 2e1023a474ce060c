namespace Vitrail.Battle;

/// <summary>Lets a label slide in and become visible while its afterimage catches up with it.</summary>
public sealed class LoseTitle : Component
{
    private const float Seconds = 0.5f;
    private const float StartPositionX = 15,
        AfterimageStartX = 25,
        AfterimageAlpha = 0.7f;

    [Child]
    private readonly Label lb_text;

    public void Play() => TweenValue.Begin(Owner, Seconds, 0, 1, Show);

    private void Show(float share)
    {
        lb_text.Alpha = share;
        lb_text.Transform.LocalPosition = new((1 - share) * StartPositionX, 0);
        lb_text.Shadow = new((1 - share) * AfterimageStartX, 0);
        lb_text.ShadowColor = Look.Alert.WithAlpha(share * AfterimageAlpha);
    }
}
