namespace Vitrail.Shell;

/// <summary>Marks a popup that covers the whole screen: it closes the others, and going back from it leads to another screen.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class FullScreenAttribute : Attribute;

/// <summary>Marks a popup that stays on screen when a full screen opens.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class StaysOverScreensAttribute : Attribute;

/// <summary>Specifies which signal opens the screen that a full screen goes back to.</summary>
public abstract class BackToAttribute : Attribute
{
    /// <summary>Counts only when the popup was opened from this full screen.</summary>
    public Type? From { get; init; }

    internal abstract Type Signal { get; }
}

/// <inheritdoc/>
[AttributeUsage(AttributeTargets.Class, Inherited = false, AllowMultiple = true)]
public sealed class BackToAttribute<TSignal> : BackToAttribute
    where TSignal : Signal
{
    internal override Type Signal => typeof(TSignal);
}
