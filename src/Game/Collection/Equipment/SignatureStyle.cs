/*
 * Numbers four signature styles from 1 and keeps 0, the default value, for None.
 */
namespace Vitrail.Collection;

public enum SignatureStyle
{
    None = 0,
    Signature1 = 1,
    Signature2 = 2,
    Signature3 = 3,
    Signature4 = 4,
}
