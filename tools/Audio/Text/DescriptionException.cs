namespace Vitrail.Audio;

/// <summary>A description says something that cannot be played.</summary>
public sealed class DescriptionException(string message) : Exception(message);
