namespace Vitrail.Configuration;

/// <summary>The tables that a download can replace.</summary>
public enum CONFIG_TYPE
{
    PACK_CONFIG = 0,
    FEATURE_UNLOCK_CONFIG = 1,
}
