using System.Reflection;
using System.Text.Json;

namespace Velmora.Tour;

/// <summary>A function that the running game is to work out, and its argument. Both programs have the same files, so a number names it.</summary>
/// <param name="AtOnce">It does not wait for a frame, of which a hidden game has none.</param>
internal sealed record Question(string AssemblyFile, int Method, string Argument, bool AtOnce)
{
    /// <summary>Sets an answer apart from whatever else the game prints.</summary>
    public const string AnswerMark = "answer: ";

    public static readonly JsonSerializerOptions Form = new() { IncludeFields = true };

    public static Question For(Delegate function, object? argument, bool atOnce)
    {
        if (function.Target?.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic) is [_, ..])
            throw new ArgumentException("What runs inside the game must be static: it has only its argument.", nameof(function));
        var method = function.Method;
        return new Question(method.Module.Assembly.Location, method.MetadataToken, JsonSerializer.Serialize(argument, Form), atOnce);
    }

    public Answer WorkOut()
    {
        try
        {
            var method = Assembly.LoadFrom(AssemblyFile).ManifestModule.ResolveMethod(Method)!;
            object? owner = method.IsStatic ? null : Activator.CreateInstance(method.DeclaringType!);
            object?[] arguments = [.. method.GetParameters().Select(wanted => JsonSerializer.Deserialize(Argument, wanted.ParameterType, Form))];
            return new Answer(JsonSerializer.Serialize(method.Invoke(owner, arguments), Form), Failure: null);
        }
        catch (Exception error)
        {
            return new Answer("null", $"{error.InnerException ?? error}");
        }
    }
}

internal sealed record Answer(string Value, string? Failure);
