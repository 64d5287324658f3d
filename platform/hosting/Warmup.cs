using System.Reflection;
using SkiaSharp;
using Tessary.Platform.Injection;

namespace Tessary.Platform.Hosting;

/// <summary>
/// Does on other cores what takes long when it is done for the first time: the drawing library looks for the system's fonts, and the
/// assemblies' classes are listed for templates and injection.
/// </summary>
public static class Warmup
{
    /// <param name="client">An assembly with the components of templates.</param>
    public static void Begin(Assembly client)
    {
        Task.Run(static () => new SKPaint().Dispose());
        Task.Run(TypeNames.Prepare);
        Task.Run(() => MarkedMembers.Prepare(client));
    }
}
