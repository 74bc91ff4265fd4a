layout(location = 0) in vec2 place;
layout(location = 1) in vec2 at;       // in the texture
layout(location = 2) in vec4 tint;     // alpha multiplied in
layout(location = 3) in vec4 offset;   // red, green, blue; loss of colour
layout(location = 4) in float hue;     // of a full turn
layout(location = 5) in vec2 change;   // of saturation and value
layout(location = 6) in vec3 extra;    // page, light mode, cover

uniform vec4 viewX;                    // x of the scene to x and y of the surface
uniform vec4 viewY;

out vec3 texel;
out vec4 paint;
flat out float cover;

#ifdef LIT
uniform vec3 globalLight;
uniform vec3 backgroundLight;
#endif
#ifdef LAMPS
uniform sampler2DArray lamplight;
uniform float brightest;
uniform float up;                      // -1 where the top row comes first
#endif

#ifdef COLOUR
flat out mat3 colour;
flat out vec3 added;

const vec3 luma = vec3(0.213, 0.715, 0.072);

// Turning the hue keeps the brightness, so that a shifted picture stays as light as its neighbours.
mat3 hueTurn(float turn) {
    float c = cos(turn * 6.2831853), s = sin(turn * 6.2831853);
    return mat3(luma.r, luma.r, luma.r, luma.g, luma.g, luma.g, luma.b, luma.b, luma.b)
        + c * mat3(0.787, -0.213, -0.213, -0.715, 0.285, -0.715, -0.072, -0.072, 0.928)
        + s * mat3(-0.213, 0.143, -0.787, -0.715, 0.140, 0.715, 0.928, -0.283, 0.072);
}
#endif

void main() {
    gl_Position = vec4(place.x * viewX.xy + place.y * viewY.xy + viewX.zw, 0.0, 1.0);
    texel = vec3(at, extra.x);
    paint = tint;
    cover = extra.z / 255.0;
#ifdef LIT
    // Light is soft, so corners are enough: large pictures are cut up for it, and no pixel costs more at night.
    if (extra.y > 0.5) {
        vec3 light = extra.y < 1.5 ? globalLight : backgroundLight;
#ifdef LAMPS
        light = min(light + textureLod(lamplight, vec3(gl_Position.x * 0.5 + 0.5, 0.5 - gl_Position.y * up * 0.5, 0.0), 0.0).rgb, brightest);
#endif
        paint.rgb *= light;
    }
#endif
#ifdef COLOUR
    float kept = (1.0 + change.x) * (1.0 - offset.w);
    vec3 lost = luma * (1.0 - kept);
    mat3 saturation = mat3(lost.r + kept, lost.r, lost.r, lost.g, lost.g + kept, lost.g, lost.b, lost.b, lost.b + kept);
    colour = saturation * hueTurn(hue) * (1.0 + change.y);
    added = offset.rgb;
#endif
}
