namespace Vitrail.Foundation;

/// <summary>The interface cameras; a higher one draws over the others and is pressed first.</summary>
public enum CameraGroup
{
    None = 0,
    UI_1 = 1,
    UI_2 = 2,
    UI_3 = 3,
    UI_4 = 4,
    UI_5 = 5,
}
