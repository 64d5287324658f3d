/*
 * Has no members; it is the common type under which IResourceConfigurationModel returns
 * configurations.
 */
namespace Tessary.Client.Game.Model.Resources;

public interface IResourceConfiguration;
