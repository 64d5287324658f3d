/*
 * Runs coroutines on a node that is kept when scenes change.
 */
namespace Tessary.Client.Core.Frame.Installers;

public sealed class PersistentCoroutineService : CoroutineService, IPersistentCoroutineService
{
    protected override void OnStart() => Node.KeepAcrossScenes();
}
