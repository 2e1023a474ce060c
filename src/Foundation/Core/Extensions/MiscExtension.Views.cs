namespace Vitrail.Foundation;

public static partial class MiscExtension
{
    /// <summary>Calls back when the view has registered with its context: immediately, or in the first frame in which it has.</summary>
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
