/*
 * Narrows IQuorManifestSetter to the shipped assets, without adding members.
 */
namespace Tessary.Client.Core.Content.Inventory;

public interface IIncludedAssetsModelSetters : IQuorManifestSetter;
