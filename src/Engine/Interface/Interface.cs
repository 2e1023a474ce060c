namespace Vitrail.Engine;

/// <summary>The interface's turns within a frame.</summary>
internal static class Interface
{
    /// <summary>Hands presses to the widgets.</summary>
    public static void BeforeFrame() { }

    /// <summary>Lets anchors follow what moved.</summary>
    public static void AfterFrame() { }
}
