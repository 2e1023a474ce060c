/*
 * Tells how paying users are treated; remote integers are cast straight to these values, so the
 * numbers must stay.
 */
namespace Vitrail.Economy;

public enum ADS_INTER_PAID_CONTEXT
{
    PAID_USER_1 = 1,
    PAID_USER_2 = 2,
}
