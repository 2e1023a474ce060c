namespace Vitrail.Foundation;

/// <summary>Effects and pictures of the interface.</summary>
public static partial class MiscExtension
{
    /// <summary>Shows an effect from its start, even while it plays.</summary>
    public static void PlayFx(this SceneObject? fx)
    {
        if (fx == null)
            return;
        fx.Active = true;
        foreach (var part in fx.GetAllInChildren<EffectPart>())
            part.Restart(withChildren: false);
    }

    public static void StopFx(this SceneObject? fx)
    {
        if (fx != null)
            fx.Active = false;
    }

    /// <summary>Shows how far a goal has come, as a bar and as "3/5". Nothing more is shown than the goal.</summary>
    public static void ShowGoal(this ProgressBar bar, Label text, long current, long goal)
    {
        text.Text = $"{Math.Min(current, goal).ToNumberQuantityFormat()}/{goal.ToNumberQuantityFormat()}";
        bar.Value = goal > 0 ? (float)current / goal : 1;
    }

    /// <summary>Sets the length of the side that the ratio names; the other follows the picture's aspect ratio.</summary>
    public static void Resize(this Sprite sprite, Engine.Aspect ratio, int size)
    {
        sprite.Aspect = Engine.Aspect.Free;
        sprite.UseNaturalSize();
        sprite.Aspect = ratio;
        if (ratio == Engine.Aspect.ByHeight)
            sprite.Height = size;
        if (ratio == Engine.Aspect.ByWidth)
            sprite.Width = size;
    }

    /// <summary>Sets any size, ignoring the picture's aspect ratio.</summary>
    public static void Resize(this Sprite sprite, int width, int height)
    {
        sprite.Aspect = Engine.Aspect.Free;
        sprite.SetSize(width, height);
    }

    /// <summary>Shows a picture as large as a square allows, in the picture's own shape.</summary>
    public static void ShowFitted(this Sprite sprite, string atlas, string name, int size)
    {
        sprite.Show(atlas, name);
        sprite.FitInto(size, size);
    }
}
