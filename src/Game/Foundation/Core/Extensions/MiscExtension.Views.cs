namespace Vitrail.Foundation;

public static partial class MiscExtension
{
    /// <summary>Calls when the view's context has taken it in: at once, or in the first frame in which that is so.</summary>
    public static void WaitUntilFinshRegister(this View view, Action onFinish)
    {
        if (view.registeredWithContext)
            onFinish();
        else
            Tasks.Run(Routine(), owner: view);

        IEnumerator<Wait> Routine()
        {
            yield return Wait.Until(() => view.registeredWithContext);
            onFinish();
        }
    }

    /// <summary>A picture of an atlas; one that doesn't exist leaves the old atlas.</summary>
    public static void Show(this Sprite sprite, string atlasName, string spriteName)
    {
        sprite.Atlas = Atlas.Find(atlasName) ?? sprite.Atlas;
        sprite.SpriteName = spriteName;
    }
}
