/*
 * Lets a caller set whether the static data counts as downloaded.
 */
namespace Tessary.Client.Core.Content.StaticData;

public interface IStaticDataManipulator
{
    void SetStaticDataDownloaded(bool isDownloaded);
}
