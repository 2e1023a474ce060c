namespace Vitrail.Online;

/// <summary>The outcome of one sign-in.</summary>
/// <param name="LinkedMethods">Names of <see cref="Online.LoginMethod"/>, joined by <see cref="LoginUtils.LOGIN_METHOD_SPLITTER"/>.</param>
/// <param name="ForLinked">The provider was linked to a user who was signed in already.</param>
public sealed record LoginResult(ErrorCode ErrorCode, string UserId, LoginMethod LoginMethod, string LinkedMethods, bool ForLinked)
{
    public static LoginResult Failure(ErrorCode code, LoginMethod method) => new(code, "", method, "", false);
}
