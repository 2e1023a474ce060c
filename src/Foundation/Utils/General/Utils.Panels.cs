namespace Vitrail.Foundation;

public static partial class Utils
{
    /// <summary>Panels with this tag stay above all others.</summary>
    public const string GodLayer = "GodLayer";

    private const int DepthStep = 50;
    private const int DepthWithoutCamera = 10;

    /// <summary>Brings a panel, with all panels below it, over everything else of its camera.</summary>
    public static void ShowPanelWithNextDepth(Panel? panel)
    {
        if (panel == null)
            return;
        var depth = CalculateNextPanelDepth(panel.Owner);
        panel.Depth = depth;
        foreach (var inner in GetChildrenPanels(panel.Owner))
            if (inner != panel)
                inner.Depth = ++depth;
    }

    /// <summary>The depth at which an object is above every other panel of its camera.</summary>
    public static int CalculateNextPanelDepth(SceneObject go)
    {
        if (Drawing.CameraOf(go.Layer) == null)
            return DepthWithoutCamera;
        var own = GetChildrenPanels(go);
        var highest = -1;
        foreach (var panel in Scenes.FindAll<Panel>())
            if (panel.Owner.Layer == go.Layer && panel.Owner.Tag != GodLayer && !own.Contains(panel))
                highest = Math.Max(highest, panel.Depth);
        return highest + DepthStep;
    }

    public static IReadOnlyList<Panel> GetChildrenPanels(SceneObject go) => go.GetAllInChildren<Panel>(includeInactive: true);

    /// <summary>A layer name and the template path of its camera.</summary>
    public sealed record CameraData(string layer, string path);
}
