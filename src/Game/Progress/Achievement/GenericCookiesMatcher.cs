namespace Vitrail.Progress;

public class GenericCookiesMatcher
{
    public enum Operator { gte = 0, any = 1, lte = 2, e = 3 }
}
