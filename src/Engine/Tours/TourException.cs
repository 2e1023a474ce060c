namespace Vitrail.Engine;

/// <summary>A tour met something else than its text says; the message names the file, the line and both.</summary>
public sealed class TourException(string message) : Exception(message);
