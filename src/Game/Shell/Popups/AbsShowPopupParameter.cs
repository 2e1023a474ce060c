namespace Vitrail.Shell;

/// <summary>The data passed to a popup when it is shown.</summary>
public abstract class AbsShowPopupParameter;

public sealed class EmptyShowPopupParameter : AbsShowPopupParameter;
