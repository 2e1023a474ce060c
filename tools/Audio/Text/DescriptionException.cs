namespace Vitrail.Audio;

/// <summary>A description is invalid.</summary>
public sealed class DescriptionException(string message) : Exception(message);
