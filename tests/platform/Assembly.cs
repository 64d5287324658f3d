global using Tessary.Platform.Hosting;
