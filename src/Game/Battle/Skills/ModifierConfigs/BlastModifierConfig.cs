namespace Vitrail.Battle.ModifierConfigs;

public class BlastModifierConfig
{
    public enum AnimationProfile { Medium = 0, High = 1, Far = 2 }
}
