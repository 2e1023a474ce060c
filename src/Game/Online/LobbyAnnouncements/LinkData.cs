namespace Vitrail.Online;

/// <summary>A link into a feature of the game.</summary>
public sealed class LinkData
{
    /// <summary>Handed to the target, such as the id of an event.</summary>
    public string? key;

    /// <summary>The exact name or the number of a <see cref="QuickPathName"/>.</summary>
    public string? link;

    public bool TryGetTarget(out QuickPathName target) => Enum.TryParse(link, out target) && Enum.IsDefined(target);
}
