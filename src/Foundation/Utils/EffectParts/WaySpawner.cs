namespace Vitrail.Foundation;

/// <summary>Runs ahead again and again and leaves craters on its way.</summary>
public sealed class WaySpawner : Component
{
    /// <summary>Where each run begins; its own first place without one.</summary>
    public Transform? pivot;
    public float speed = 15;

    /// <summary>The fraction of the speed that is left after each step.</summary>
    public float drug = 1;

    /// <summary>Seconds from run to run.</summary>
    public float repeatingTime = 1;

    /// <summary>The path of the crater's template.</summary>
    public string craterTemplate = "";

    /// <summary>Units between two craters.</summary>
    public float spawnRate = 1;

    /// <summary>Seconds of each run in which craters appear.</summary>
    public float spawnDuration = 1;
    private Vector3 start,
        stepPosition;
    private float startSpeed,
        spawnDur;

    protected override void OnStarted()
    {
        start = Transform.Position;
        Tasks.Run(Repeat(), owner: this);
        Tasks.Run(Move(), Segment.Fixed, this);
    }

    private IEnumerator<Wait> Repeat()
    {
        while (true)
        {
            startSpeed = speed;
            Transform.Position = stepPosition = pivot?.Position ?? start;
            spawnDur = spawnDuration;
            yield return Wait.Seconds(repeatingTime);
        }
    }

    private IEnumerator<Wait> Move()
    {
        while (true)
        {
            var step = (float)Clock.FixedStep;
            spawnDur -= step;
            startSpeed *= drug;
            Transform.Position += Transform.Right * (startSpeed * step);
            if (spawnDur > 0 && Vector3.Distance(Transform.Position, stepPosition) >= spawnRate)
                LeaveCrater();
            yield return Wait.Frame;
        }
    }

    private void LeaveCrater()
    {
        stepPosition = Transform.Position;
        if (craterTemplate.Length == 0 || TemplateUtils.InstantiateTemplate(null, craterTemplate) is not { } crater)
            return;
        crater.Transform.Position = stepPosition with { Y = Place.GroundBelow(stepPosition) ?? stepPosition.Y };
        crater.Destroy(crater.GetInChildren<EffectPart>()?.Length ?? 0);
    }
}
