namespace Velmora.Records;

/// <summary>How a dictionary compares its keys: always the usual way, so there is nothing to it but its name.</summary>
internal sealed class ComparerShape(ClassName name) : ClassShape(typeof(ComparerShape), name)
{
    public override object Make(RecordReader reader, RecordLayout layout) => this;

    protected override void WriteMembers(RecordWriter writer, object value)
    {
    }
}
