namespace Vitrail.Foundation;

/// <summary>Marks a body that still has to be written; nothing finished may reach one.</summary>
public static class NotBuilt
{
    public static Exception Yet() => new NotImplementedException("This part of the game isn't built yet");
}
