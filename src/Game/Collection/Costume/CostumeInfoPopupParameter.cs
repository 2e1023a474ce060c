namespace Vitrail.Collection;

public class CostumeInfoPopupParameter
{
    /// <summary>The side from which the panel slides in.</summary>
    public enum Slide
    {
        Right = 0,
        Left = 1,
    }
}
