namespace Vitrail.Battle;

/// <summary>Lights the earned stars one after another.</summary>
public class DungeonWinStarNoRuleContainer : Component
{
    public const int MaxWinStar = 3;

    /// <summary>Seconds from one star to the next.</summary>
    private const float DELAY = 0.3f;

    [Child]
    private readonly List<SceneObject> stars;

    public void Show(int starNumber, Action onFinish) => Tasks.Run(LightStars(starNumber, onFinish), owner: this);

    /// <summary>Runs after each star's step, whether or not it was earned.</summary>
    protected virtual void OnStarShown(int index) { }

    private IEnumerator<Wait> LightStars(int starNumber, Action onFinish)
    {
        yield return Wait.Frame;
        foreach (var (index, star) in stars.Index())
        {
            if (index < starNumber)
            {
                star.FindChild("lit")!.Active = true;
                EffectType.DungeonWinReward.PlayInPanel(star, depth: 1);
                SoundManager.instance.PlaySfx(Sfx.DungeonWinStarAppear);
            }
            yield return Wait.Seconds(DELAY);
            OnStarShown(index);
        }
        onFinish();
    }
}
