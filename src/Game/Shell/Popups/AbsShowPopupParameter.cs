namespace Vitrail.Shell;

/// <summary>What a popup is told when it is shown.</summary>
public abstract class AbsShowPopupParameter;

public sealed class EmptyShowPopupParameter : AbsShowPopupParameter;
