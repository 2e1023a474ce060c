/*
 * Binds the download signal to its command, so dispatching it with a table type runs the version
 * check.
 */
namespace Vitrail.Online;

public sealed class DownloadBindingConfig : AbsBindingConfig
{
    public override void MapBindings(InjectionBinder injectionBinder, CommandBinder commandBinder, MediationBinder mediationBinder) =>
        commandBinder.Bind<DownloadConfigSignal, DownloadConfigCmd>();
}
