/*
 * Narrows IQuorManifestSetter to the downloadable assets, without adding members.
 */
namespace Tessary.Client.Core.Content.Inventory;

public interface IServerAssetsModelSetter : IQuorManifestSetter;
