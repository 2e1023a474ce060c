namespace Vitrail.Lobby;

/// <summary>Lets a figure of a story come to its place, act once and then stand there.</summary>
public sealed class StoryActor(StoryFigure figure) : Component
{
    /// <summary>Seconds into a shot at which those act who stand there from its start: the picture has faded in by then.</summary>
    private const float FirstAct = 0.7f;

    private const float BlendSeconds = 0.15f;

    private ClipPlayer clips;
    private float time;
    private bool hasCome,
        hasActed;

    protected override void OnCreated()
    {
        clips = Owner.Get<ClipPlayer>()!;
        Place();
        if (!hasCome)
            clips.Play(AnimationName.MOVE);
    }

    protected override void OnFrame()
    {
        time += Clock.Delta;
        if (!hasCome)
        {
            Place();
            if (hasCome)
                clips.CrossFade(AnimationName.IDLE, BlendSeconds);
        }
        if (!hasCome || hasActed || figure.Act == null || time < FirstAct)
            return;
        hasActed = true;
        clips.CrossFade(figure.Act, BlendSeconds);
        clips.QueueCrossFade(AnimationName.IDLE, BlendSeconds);
    }

    private void Place()
    {
        var from = figure.ComesFrom ?? figure.X;
        var way = figure.X - from;
        var gone = figure.Speed * time;
        hasCome = gone >= MathF.Abs(way);
        Owner.Transform.LocalPosition = new(hasCome ? figure.X : from + MathF.Sign(way) * gone, 0);
    }
}
