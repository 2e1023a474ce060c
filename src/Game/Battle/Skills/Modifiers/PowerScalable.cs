namespace Vitrail.Battle;

/// <summary>A modifier whose strength follows the power of its skill.</summary>
public interface PowerScalable
{
    /// <summary>May be called at any time; a change that is in effect is applied again with the new scale.</summary>
    void SetPowerScale(float value);
}
