namespace Vitrail.Lobby;

public class CharactersBundlePopupParameter
{
    public enum Source
    {
        MainScene = 0,
        Shop = 1,
        CharacterSelect = 2,
    }
}
