namespace Vitrail.Engine;

/// <summary>A tour's expectation failed; the message names the file, the line, and the expected and actual state.</summary>
public sealed class TourException(string message) : Exception(message);
