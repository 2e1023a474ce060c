namespace Vitrail.Online;

public interface ILoginService
{
    LoginMethod LoginMethod { get; }

    /// <summary>Calls back once, on the main thread and never inside the call.</summary>
    void Login(Action<LoginResult> callback);
}
