using System;
using System.Collections.Generic;
using System.IO;
using System.Reflection;

namespace Engine;

[Flags]
public enum SampleShapes { Portrait = 1, Landscape = 2, Both = Portrait | Landscape }

/// <summary>
/// Marks a static method that brings a screen or pop-up onto a stage with data to look at:
/// <c>[Sample("admin")] static void Admin(StageDriver driver) => driver.Show("Admin");</c>
/// </summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class SampleAttribute(string name, SampleShapes shapes = SampleShapes.Both) : Attribute
{
    public string Name { get; } = name;
    public SampleShapes Shapes { get; } = shapes;
}

/// <summary>Draws all samples to picture files, without a window.</summary>
public static class Samples
{
    private readonly record struct Sample(string Name, SampleShapes Shapes, Action<StageDriver> Show);

    /// <summary>
    /// Saves a PNG per sample and shape, and gives each for a look. Tells about each file, and how many could not be made.
    /// </summary>
    public static int SaveAll(
        Assembly assembly, string folder, Action<string> report, string only = "", float scale = 0.5f, Action<StageDriver>? look = null)
    {
        var failed = 0;
        foreach (var sample in In(assembly))
        {
            if (!sample.Name.Contains(only, StringComparison.OrdinalIgnoreCase)) continue;
            if (sample.Shapes.HasFlag(SampleShapes.Portrait)) Save(sample, isLandscape: false);
            if (sample.Shapes.HasFlag(SampleShapes.Landscape)) Save(sample, isLandscape: true);
        }
        return failed;

        void Save(Sample sample, bool isLandscape)
        {
            var path = Path.Combine(folder, $"{sample.Name}-{(isLandscape ? "landscape" : "portrait")}.png");
            try
            {
                using var driver = new StageDriver();
                driver.Stage.Screen.DeviceIsLandscape = isLandscape;
                sample.Show(driver);
                driver.Frames(2);
                driver.SavePicture(path, scale);
                look?.Invoke(driver);
                report(path);
            }
            catch (Exception exception)
            {
                failed++;
                report($"{path} FAILED: {exception.InnerException ?? exception}");
            }
        }
    }

    public static List<string> NamesIn(Assembly assembly) => In(assembly).ConvertAll(static sample => sample.Name);

    /// <summary>Brings one sample onto the stage, to go on from there.</summary>
    public static void Show(Assembly assembly, string name, StageDriver driver) =>
        In(assembly).Find(sample => sample.Name == name).Show(driver);

    private static List<Sample> In(Assembly assembly)
    {
        var samples = new List<Sample>();
        foreach (var type in assembly.GetTypes())
            foreach (var method in type.GetMethods(
                BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
                if (method.GetCustomAttribute<SampleAttribute>() is { } mark)
                    samples.Add(new Sample(mark.Name, mark.Shapes, method.CreateDelegate<Action<StageDriver>>()));
        samples.Sort(static (a, b) => string.CompareOrdinal(a.Name, b.Name));
        for (var i = 1; i < samples.Count; i++)
            if (samples[i].Name == samples[i - 1].Name) throw new InvalidOperationException($"Two samples are named '{samples[i].Name}'.");
        return samples;
    }
}
